namespace Tessary.Client.Game.Social.Portraits;

public interface IPortraitAssetProvider
{
    Sprite? GetDefaultPortraitRewardIcon();

    Sprite? GetUnknownPlayerPortrait();

    /// <summary>An id without a picture is reported and gets the unknown portrait.</summary>
    Sprite? GetPlayerPortrait(string? portraitId);
}
