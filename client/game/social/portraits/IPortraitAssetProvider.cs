namespace Tessary.Client.Game.Social.Portraits;

public interface IPortraitAssetProvider
{
    Sprite? GetDefaultPortraitRewardIcon();
}
