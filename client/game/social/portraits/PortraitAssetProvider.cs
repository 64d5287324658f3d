using System.Text.Json;
using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Social.Portraits;

public interface IPortraitAssetProvider
{
    Sprite? GetDefaultPortraitRewardIcon();

    Sprite? GetUnknownPlayerPortrait();

    /// <summary>An id without a picture is reported and gets the unknown portrait.</summary>
    Sprite? GetPlayerPortrait(string? portraitId);
}

/// <summary>
/// Finds the sprite of a portrait: "portraitIdQueen" is "portrait_id_queen". The everyday ones ship with the program, in a folder
/// named like the bundle.
/// </summary>
public sealed class PortraitAssetProvider(IAllAssetsProvider assets) : IPortraitAssetProvider
{
    public Sprite? GetDefaultPortraitRewardIcon() => Load("ui/portraits/ui_portrait_id_default_portrait_reward");

    public Sprite? GetUnknownPlayerPortrait() => Load("ui/portraits/ui_portrait_id_unknown");

    public Sprite? GetPlayerPortrait(string? portraitId)
    {
        var name = JsonNamingPolicy.SnakeCaseLower.ConvertName(portraitId?.OnlyAlphaNumericAndUnderscore() ?? "");
        if (name != "" && (assets.GetSpriteIfAvailable(name, "portraits") ?? Load($"portraits/{name}")) is { } portrait)
            return portrait;
        ErrorTracking.RecordException("InvalidPortraitId", $"There is no portrait \"{portraitId}\".");
        return GetUnknownPlayerPortrait();
    }

    private static Sprite? Load(string path) => Stage.Current.Assets.Load<Sprite>(path);
}
