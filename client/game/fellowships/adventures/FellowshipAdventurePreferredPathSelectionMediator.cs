/*
 * Builds a fold-out menu with one button for each path ID and marks the selected one. Setup is the
 * single place that checks the role and rebuilds the buttons; it runs at the start and after each
 * overview or guild change. Fold keeps the menu and its two arrows in matching states.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Lets all members above the lowest rank recommend a path across the map.</summary>
public sealed class FellowshipAdventurePreferredPathSelectionMediator : SceneObjectWithSignalSubscriber, IBackHandler
{
    [Wired] private readonly Button preferredPathButton = null!, unfoldArrow = null!, foldArrow = null!;
    [Wired] private readonly Node foldOutMenu = null!;
    [Wired] private readonly Template pathButtonTemplate = null!;

    [Inject] private readonly IFellowshipAdventureDataProvider adventure = null!;
    [Inject] private readonly IFellowshipAdventureWaypointDataProvider configs = null!;
    [Inject] private readonly IFellowshipAdventureSpriteResolver sprites = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly FellowshipAdventureSelectPathCommand selectPath = null!;

    /// <summary>
    /// Returns true only if an open menu was closed by this call. With the menu already closed, it
    /// changes nothing and returns false.
    /// </summary>
    public bool GoBack()
    {
        if (!foldOutMenu.ActiveSelf)
            return false;
        Fold(true);
        return true;
    }

    protected override void OnStart()
    {
        // The main button toggles: an open menu is active, so true is passed and it folds.
        preferredPathButton.Clicked += () => Fold(foldOutMenu.ActiveSelf);
        unfoldArrow.Clicked += () => Fold(false);
        foldArrow.Clicked += () => Fold(true);
        Setup();
    }

    [Inject]
    private void Listen(FellowshipAdventureOverviewUpdatedSignal overviewUpdated, OwnGuildChangedSignal guildChanged)
    {
        Subscribe(overviewUpdated, Setup);
        Subscribe(guildChanged, Setup);
    }

    private void Setup()
    {
        // The guild is checked before the role, so the role is only asked for when there is a
        // guild.
        var canSelect = ownGuild.IsInGuild && ownGuild.GetOwnRole() != GuildRole.Fellow;
        Node.SetActive(canSelect);
        if (!canSelect)
            return;
        // The children are copied to a list first, because destroying them may change the
        // collection being walked.
        foreach (var old in foldOutMenu.Children.ToList())
            old.Destroy();
        foreach (var path in configs.GetPathIds())
        {
            var isSelected = path == (adventure.GetSelectedPathId() ?? "");
            // A click only runs the command. The highlight moves when a later signal brings Setup
            // back here.
            Container.Instantiate<ActiveOverlayButton>(pathButtonTemplate, foldOutMenu).Setup(
                sprites.GetFellowshipAdventureSelectedPathIcon(path, isSelected), () => selectPath.Execute(path), isSelected);
        }

        // Closes the menu after each rebuild, which also means that an update folds a menu the
        // player has open.
        Fold(true);
    }

    private void Fold(bool isFolded)
    {
        foldOutMenu.SetActive(!isFolded);
        unfoldArrow.Node.SetActive(isFolded);
        foldArrow.Node.SetActive(!isFolded);
    }
}
