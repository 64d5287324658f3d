using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Views.Effects;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>
/// Plays the walking animation of a street character in the direction that it faces. The pictures come with the client.
/// The character itself stays in the middle of the street. Its picture walks on the right side, so that two can pass each other.
/// </summary>
public sealed class WalkerLook : Component
{
    private const int Steps = 6;

    // How far the picture is beside the middle of the street, in cells, and how many seconds it takes to change sides.
    private const float KeepRight = 0.16f, SecondsToSide = 2;

    // One letter for each direction, in the order of `PlaybackStats.Direction`.
    private const string Headings = "nsew";

    [Wired] private readonly Flipbook figure = null!;

    private Sprite[][] strides = [];
    private Vector2 middle;

    public static bool Exists(string name) => Step(name, Headings[0], 0) is not null;

    public void Dress(string name) => strides =
        [.. Headings.Select(heading =>
            Enumerable.Range(0, Steps).Select(i => Step(name, heading, i)).OfType<Sprite>().ToArray())];

    public void Face(PlaybackStats.Direction direction)
    {
        figure.Frames = strides.ElementAtOrDefault((int)direction) ?? figure.Frames;
        figure.Node.KillTweens();
        if (direction == PlaybackStats.Direction.None)
            figure.Node.LocalPosition = middle;
        else
            figure.Node.TweenLocalPosition(middle + RightOf(direction), SecondsToSide).WithEase(Ease.Linear);
    }

    protected override void OnWake() => middle = figure.Node.LocalPosition;

    private static Vector2 RightOf(PlaybackStats.Direction direction) => direction switch
    {
        PlaybackStats.Direction.North => SceneProjectionHelper.GetWorldPosition(0, KeepRight),
        PlaybackStats.Direction.South => SceneProjectionHelper.GetWorldPosition(0, -KeepRight),
        PlaybackStats.Direction.East => SceneProjectionHelper.GetWorldPosition(-KeepRight, 0),
        _ => SceneProjectionHelper.GetWorldPosition(KeepRight, 0),
    };

    private static Sprite? Step(string name, char heading, int step) =>
        CityPictures.Load($"walkers/{name}_{heading}_{step}", AssetResolution.Highest);
}
