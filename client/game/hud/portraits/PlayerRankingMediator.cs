using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Hud.Portraits;

/// <summary>Shows the player's rank. When the rank changes, an arrow appears for a moment.</summary>
public sealed class PlayerRankingMediator : SceneObjectWithSignalSubscriber
{
    private const float ARROW_FADE_TIME = 0.5f, ARROW_VISIBLE_TIME = 1;

    [Wired] private readonly AnimatedNumber rankAnimatedNumber = null!;

    /// <summary>Shown instead of the rank until the tutorial has begun.</summary>
    [Wired] private readonly Node? placeholder;
    [Wired] private readonly Image rankUpImage = null!, rankDownImage = null!;
    [Wired] private readonly Button rankingListButton = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private IOwnPlayerModelDataProvider player = null!;
    private ITutorialModelDataProvider tutorial = null!;
    private int? lastPlayerRank;
    private Tween? rankArrowTween;

    protected override void OnStart()
    {
        rankingListButton.Clicked += () => openDialog.Execute(DialogConstants.Ranking);
        ShowRank();
    }

    [Inject]
    private void Initialize(
        IOwnPlayerModelDataProvider player, ITutorialModelDataProvider tutorial, PlayerModelUpdatedSignal updated)
    {
        this.player = player;
        this.tutorial = tutorial;
        Subscribe(updated, () =>
        {
            if (lastPlayerRank is { } last && last != player.Rank)
                Flash(player.Rank < last ? rankUpImage : rankDownImage);
            ShowRank();
        });
    }

    private void ShowRank()
    {
        placeholder?.SetActive(tutorial.ShouldStartTutorial);
        rankAnimatedNumber.Node.SetActive(!tutorial.ShouldStartTutorial);
        if (tutorial.ShouldStartTutorial)
            return;

        if (lastPlayerRank is null)
            rankAnimatedNumber.SetImmediately(player.Rank);
        else
            rankAnimatedNumber.Set(player.Rank);
        lastPlayerRank = player.Rank;
    }

    private void Flash(Image arrow)
    {
        rankArrowTween?.Complete();
        rankArrowTween = new Sequence()
            .Append(arrow.TweenAlpha(1, ARROW_FADE_TIME).WithEase(Ease.Linear))
            .AppendInterval(ARROW_VISIBLE_TIME)
            .Append(arrow.TweenAlpha(0, ARROW_FADE_TIME).WithEase(Ease.Linear))
            .For(this);
    }
}
