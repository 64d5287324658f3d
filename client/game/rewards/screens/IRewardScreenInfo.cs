using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Rewards.Screens;

/// <summary>The contents of the reward window.</summary>
public interface IRewardScreenInfo : IAnnouncement
{
    IReadOnlyList<IReward> GetRewards();

    string GetRewardText();

    /// <summary>The window's title, or null for "Congratulations!".</summary>
    string? CustomTitle { get; }

    /// <summary>The headline in the window, or null for "Congratulations!".</summary>
    string? CustomHeadline { get; }

    /// <summary>The picture in the window. If null, the portrait of the quest giver is shown.</summary>
    Sprite? MainImage { get; }

    /// <summary>The name in the tooltip of <see cref="MainImage"/>, or null for no tooltip.</summary>
    string? QuestGiverName { get; }

    /// <summary>The character whose portrait is shown. If null or empty, the mentor of the player's race is shown.</summary>
    string? QuestGiverId { get; }
}
