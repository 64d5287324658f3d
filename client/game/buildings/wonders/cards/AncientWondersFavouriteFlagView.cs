/*
 * Shows one of two buttons, depending on whether the wonder is a favourite, and a click on it runs
 * the command for the opposite state. SetupView must come first, since it stores the phase and
 * config and gives the animations their node. ChangeDisplayMode only stores the mode; nothing
 * changes on screen until UpdateVisibility. A click does not swap the buttons itself, which
 * happens at the next SetupView.
 */
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>The flag that marks the wonder with which other players should help first.</summary>
public sealed class AncientWondersFavouriteFlagView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Button enabledFavouriteFlag = null!, disabledFavouriteFlag = null!;
    [Wired] private readonly Node animationRoot = null!;

    [Inject] private readonly SetFavouriteAncientWonderCommand setFavourite = null!;
    [Inject] private readonly RemoveFavouritedAncientWonderCommand removeFavourite = null!;

    private IAncientWondersFavouriteFlagAnimations animations = null!;
    private IPhase? phase;
    private ICityEntityConfig? ancientWonderConfig;

    public enum DisplayMode
    {
        AlwaysShow = 0,
        OnlyShowIfFavourite = 1,
        Hide = 2,
    }

    public DisplayMode Mode { get; private set; }

    public void SetupView(IPhase shownPhase, ICityEntityConfig config, DisplayMode displayMode)
    {
        phase = shownPhase;
        ancientWonderConfig = config;
        Mode = displayMode;
        // Has to precede UpdateVisibility and TryPlaying, which both work on this node.
        animations.Setup(animationRoot);
        Node.SetActive(true);
        UpdateVisibility(instantly: false);
        enabledFavouriteFlag.Node.SetActive(phase.IsFavourite);
        disabledFavouriteFlag.Node.SetActive(!phase.IsFavourite);
        animations.TryPlaying();
    }

    public void SetInactive() => Node.SetActive(false);

    public void ChangeDisplayMode(DisplayMode displayMode) => Mode = displayMode;

    public void UpdateVisibility(bool instantly)
    {
        // A card can start turning before the flag was ever set up. The animations have no node
        // then.
        if (phase is null)
            return;
        // The card chooses this mode when a favourite already exists, so the player knows the flag
        // and it need not pulse any more.
        if (Mode == DisplayMode.OnlyShowIfFavourite)
            animations.UserHasInteractedWithFlag();
        // OnlyShowIfFavourite hides the flag of a wonder that is not a favourite, and Hide hides
        // it even for a favourite.
        animations.SetVisible(
            Mode == DisplayMode.AlwaysShow || (Mode == DisplayMode.OnlyShowIfFavourite && phase.IsFavourite), instantly);
    }

    protected override void OnStart()
    {
        enabledFavouriteFlag.Clicked += () => Change(removeFavourite.Execute);
        disabledFavouriteFlag.Clicked += () => Change(setFavourite.Execute);
    }

    protected override void OnDisable()
    {
        // The phase is set together with the animation node, so a null phase means that there is
        // no node to clear.
        if (phase is not null)
            animations.RemoveAllTweens();
    }

    [Inject]
    private void Initialize() => animations = Container.Create<AncientWondersFavouriteFlagAnimations>();

    private void Change(Action<ICityEntityConfig> command)
    {
        if (ancientWonderConfig is null)
            return;
        command(ancientWonderConfig);
        // Only records the use. A pulse that is already running ends at the next TryPlaying or
        // when this node is disabled.
        animations.UserHasInteractedWithFlag();
    }
}
