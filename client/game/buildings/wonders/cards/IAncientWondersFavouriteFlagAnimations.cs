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
