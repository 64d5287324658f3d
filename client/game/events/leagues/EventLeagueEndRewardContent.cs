/*
 * Fills the window that tells players their final league and rewards. The league number selects
 * the banner and decoration through the sprite resolver, while the rewards and the league name are
 * taken directly from the data.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Leagues;

public sealed record EventLeagueEndReward(
    int League, string Type, string SubType, IReadOnlyList<IReward> Rewards, string EventName, string LeagueName);

/// <summary>Shows the league that the player has reached at the end of the event, and the rewards.</summary>
public sealed class EventLeagueEndRewardContent : AbstractContent<EventLeagueEndReward>
{
    [Wired] private readonly Button closeButton = null!;
    [Wired] private readonly Image bannerImageLeft = null!, bannerImageRight = null!, decorationImage = null!;
    [Wired] private readonly RewardsView rewardsView = null!;
    [Wired] private readonly Text successText = null!;

    [Inject] private readonly IEventLeagueSpriteResolver sprites = null!;

    protected override void UpdateUIWithData(EventLeagueEndReward data)
    {
        // Removes earlier listeners first, so that a further call with new data does not attach
        // Close twice.
        closeButton.RemoveAllListeners();
        closeButton.Clicked += Close;
        // The resolver reports missing pictures itself. The images then stay as they are, and the
        // rewards and text are still set.
        if (sprites.GetLeagueSpriteConfig(data.League) is { } league)
        {
            bannerImageLeft.Sprite = bannerImageRight.Sprite = league.Banner;
            decorationImage.Sprite = league.Decoration;
        }

        rewardsView.SetRewards(data.Rewards);
        successText.Text = this._("Your rank: %s League", data.LeagueName);
    }
}
