using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>Animates the flag that marks a favourite wonder, until the player has used such a flag.</summary>
public interface IAncientWondersFavouriteFlagAnimations
{
    void Setup(Node animationRoot);

    /// <summary>Makes the flag pulse if the player has never used such a flag.</summary>
    void TryPlaying();

    void UserHasInteractedWithFlag();

    /// <summary>Shows or hides the flag. A hidden flag cannot be clicked.</summary>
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
            // Starts at the point that the other flags on the screen have reached, so that all flags pulse together.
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
