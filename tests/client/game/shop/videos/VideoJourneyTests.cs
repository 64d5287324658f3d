/*
 * Plays mock reward videos for the builders' bonus from start to outcome. Begin opens the mock
 * window, and its buttons decide how the video ends: finished, left early or failed. The tests
 * then compare the active bonus, the credits left and the availability of further videos.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Videos;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>Watches practice videos, in a real world.</summary>
public sealed class VideoJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    /// <summary>
    /// Read anew on each use, so a value to compare with must be stored before the video begins.
    /// </summary>
    private int Credits => mayor.Get<IVideoAdDataProvider>().GetCreditsLeft(VideoAdFeature.BuildersBonus)!.CreditsLeft;

    [Fact]
    public void Who_watches_to_the_end_is_helped_and_who_leaves_is_not()
    {
        var before = Credits;
        Begin();
        Assert.False(mayor.Player.CanUse("finishButton"));
        mayor.Player.Click("closeBeforeFinishButton");
        // No bonus is expected, so there is nothing to wait for; two seconds give a wrongly
        // granted one time to appear.
        mayor.Client.Host.RunFor(2);
        Assert.Null(mayor.Get<IVideoAdDataProvider>().GetActiveBuildersBonus());

        Begin();
        // The finish button cannot be used at first, so the test waits until the video has run
        // long enough.
        mayor.Player.Until(() => mayor.Player.CanUse("finishButton"));
        mayor.Player.Click("finishButton");
        mayor.Player.Until(() => mayor.Get<IVideoAdDataProvider>().GetActiveBuildersBonus() is not null);

        Assert.Equal(ResourceType.SUPPLIES, mayor.Get<IVideoAdDataProvider>().GetActiveBuildersBonus()!.ResourceType);
        // Both videos cost a credit, including the one left early, which brought no bonus.
        Assert.Equal(before - 2, Credits);
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_video_that_fails_is_excused_and_others_come_later_even_after_a_logout()
    {
        var before = Credits;
        Begin();
        mayor.Player.Click("errorButton");

        mayor.Player.See(DialogConstants.GenericErrorPopup);
        // A failed video must give its credit back, unlike one the player leaves.
        mayor.Player.Until(() => Credits == before);
        Assert.False(mayor.Get<IVideoAdDataProvider>().HasAvailableAd());
        var hasTimePassed = false;
        // Lets the game clock move on before logging out, so that the wait for new videos is
        // already under way and has to survive the logout.
        GameClock.DelayCall(() => hasTimePassed = true, 1);
        mayor.Player.Until(() => hasTimePassed);

        mayor.Get<ManualLogoutCommand>().Execute();
        mayor.Player.Until(() => mayor.Get<IVideoAdDataProvider>().HasAvailableAd());
    }

    public void Dispose() => mayor.Dispose();

    /// <summary>
    /// Returns only once the mock window is visible, so callers can click its buttons straight
    /// away.
    /// </summary>
    private void Begin()
    {
        mayor.Get<VideoAdShowVideoAdCommand>().Execute(new BuildersBonusVideoAdContext(ResourceType.SUPPLIES));
        mayor.Player.See(DialogConstants.MockupAdWindow);
    }
}
