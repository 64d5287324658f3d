using System.Text.Json;
using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Social.Portraits;

public interface IPortraitAssetProvider
{
    Sprite? GetDefaultPortraitRewardIcon();

    Sprite? GetUnknownPlayerPortrait();

    /// <summary>
    /// Returns a player's portrait. If the id has no picture, reports an error and returns the portrait for unknown players.
    /// </summary>
    Sprite? GetPlayerPortrait(string? portraitId);
}

/// <summary>Loads portraits. For example, the id "portraitIdQueen" loads the picture "portrait_id_queen".</summary>
public sealed class PortraitAssetProvider(IAllAssetsProvider assets) : IPortraitAssetProvider
{
    public Sprite? GetDefaultPortraitRewardIcon() => Load("ui/portraits/ui_portrait_id_default_portrait_reward");

    public Sprite? GetUnknownPlayerPortrait() => Load("ui/portraits/ui_portrait_id_unknown");

    public Sprite? GetPlayerPortrait(string? portraitId)
    {
        var name = JsonNamingPolicy.SnakeCaseLower.ConvertName(portraitId?.OnlyAlphaNumericAndUnderscore() ?? "");
        if (name != "" && (assets.GetSpriteIfAvailable(name, "portraits") ?? Load($"portraits/{name}")) is { } portrait)
            return portrait;
        ErrorTracking.RecordException("InvalidPortraitId", $"The received portrait Id ({portraitId},{name}) was invalid");
        return GetUnknownPlayerPortrait();
    }

    private static Sprite? Load(string path) => Stage.Current.Assets.Load<Sprite>(path);
}
