using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>Draws attention to the flag until the player has used one.</summary>
public interface IAncientWondersFavouriteFlagAnimations
{
    void Setup(Node animationRoot);

    /// <summary>Pulses if the player has never used a flag.</summary>
    void TryPlaying();

    void UserHasInteractedWithFlag();

    /// <summary>An invisible flag takes no touches.</summary>
    void SetVisible(bool isVisible, bool instantly);

    void ResetAnimation();

    void RemoveAllTweens();
}

public sealed class AncientWondersFavouriteFlagAnimations(IOwnPlayerModelDataProvider player, IAncientWondersDataProvider wonders)
    : IAncientWondersFavouriteFlagAnimations
{
    private const float PULSEMAXSIZE = 1.5f, PULSEDURATION = 0.75f, FADE_DURATION = 0.1f;

    private Node animationRoot = null!;

    private CanvasGroup Look => animationRoot.GetOrAdd<CanvasGroup>();

    public void Setup(Node root) => animationRoot = root;

    public void TryPlaying()
    {
        ResetAnimation();
        if (wonders.HasAnyFavouriteAncientWonders())
        {
            UserHasInteractedWithFlag();
        }
        else if (!AncientWonderFavouriteHelper.HasPlayedIntroAnimationForPlayer(player.Id))
        {
            var pulse = animationRoot.TweenScale(new Vector2(PULSEMAXSIZE), PULSEDURATION)
                .WithEase(Ease.InOutSine).WithLoops(Tween.Forever, LoopMode.BackAndForth).For(animationRoot);
            // All flags on the screen move in step.
            pulse.Seek((float)(Stage.Current.Time.Elapsed % (2 * PULSEDURATION)));
        }
    }

    public void UserHasInteractedWithFlag() => AncientWonderFavouriteHelper.PlayerDidUseFavouriteFlag(player.Id);

    public void SetVisible(bool isVisible, bool instantly)
    {
        Look.KillTweens();
        Look.BlocksRaycasts = isVisible;
        if (instantly)
            Look.Alpha = isVisible ? 1 : 0;
        else
            Look.TweenAlpha(isVisible ? 1 : 0, FADE_DURATION).For(Look);
    }

    public void ResetAnimation()
    {
        animationRoot.KillTweens();
        animationRoot.LocalScale = Vector2.One;
    }

    public void RemoveAllTweens()
    {
        animationRoot.KillTweens();
        animationRoot.Get<CanvasGroup>()?.KillTweens();
    }
}
