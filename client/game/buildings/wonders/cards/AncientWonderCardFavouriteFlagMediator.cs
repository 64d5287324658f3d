/*
 * Decides whether and how the favourite flag appears on the card, from the phase, the construction
 * state and the side that is showing. SetupView makes the decision. It runs again when another
 * building changes and when a flip ends, since both can change its inputs. During a flip the flag
 * is faded out.
 */
using Tessary.Client.Engine.Ui;
using static Tessary.Client.Game.Buildings.Wonders.Cards.AncientWondersFavouriteFlagView;

namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>Shows the flag with which the player marks a favourite wonder.</summary>
public sealed class AncientWonderCardFavouriteFlagMediator : AncientWonderCardSubMediator
{
    [Wired] private readonly CardFlipping cardFlipper = null!;
    [Wired] private readonly AncientWondersFavouriteFlagView ancientWonderFavouriteFlagView = null!;

    public override void OtherCardUpdates()
    {
        // Config is null before the first Setup, so SetupView could not run yet. After a Reset the
        // next Setup does the work.
        if (IsInitialized)
            SetupView();
    }

    protected override void SetupView()
    {
        // Once any wonder is a favourite, the front shows the flag only on a favourite. The back
        // shows it on every wonder in research, and so does the front while there is no favourite,
        // so that the player can choose one.
        if (Phase is IResearchPhase { PhaseStatus: PhaseStatus.Progress } && !IsInConstruction)
            ancientWonderFavouriteFlagView.SetupView(
                Phase, Config, Wonders.HasAnyFavouriteAncientWonders() && cardFlipper.IsShowingFront()
                    ? DisplayMode.OnlyShowIfFavourite
                    : DisplayMode.AlwaysShow);
        else
            ancientWonderFavouriteFlagView.SetInactive();
    }

    protected override void OnWake()
    {
        cardFlipper.OnStartedTurning += OnStartedTurning;
        cardFlipper.OnFinishedTurning += OnFinishedTurning;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        cardFlipper.OnStartedTurning -= OnStartedTurning;
        cardFlipper.OnFinishedTurning -= OnFinishedTurning;
    }

    private void OnStartedTurning(bool wasFront)
    {
        // The mode must change first, because UpdateVisibility reads it. OnFinishedTurning
        // replaces Hide again through SetupView.
        ancientWonderFavouriteFlagView.ChangeDisplayMode(DisplayMode.Hide);
        ancientWonderFavouriteFlagView.UpdateVisibility(instantly: false);
    }

    private void OnFinishedTurning(bool isFront) => OtherCardUpdates();
}
