using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.City.Views.Effects;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>
/// Plays the walking animation of a street character in the direction that it faces. The pictures come with the client.
/// </summary>
public sealed class WalkerLook : Component
{
    private const int Steps = 6;

    // One letter for each direction, in the order of `PlaybackStats.Direction`.
    private const string Headings = "nsew";

    [Wired] private readonly Flipbook figure = null!;

    private Sprite[][] strides = [];

    public static bool Exists(string name) => Step(name, Headings[0], 0) is not null;

    public void Dress(string name) => strides =
        [.. Headings.Select(heading =>
            Enumerable.Range(0, Steps).Select(i => Step(name, heading, i)).OfType<Sprite>().ToArray())];

    public void Face(PlaybackStats.Direction direction) =>
        figure.Frames = strides.ElementAtOrDefault((int)direction) ?? figure.Frames;

    private static Sprite? Step(string name, char heading, int step) =>
        CityPictures.Load($"walkers/{name}_{heading}_{step}", AssetResolution.Highest);
}
