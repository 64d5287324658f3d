namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>One reward, ready to be drawn.</summary>
public interface IRewardInfo
{
    Sprite? GetIcon();

    string GetLowerText();

    int GetAmount();
}
