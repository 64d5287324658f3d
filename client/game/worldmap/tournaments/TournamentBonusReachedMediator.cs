using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>All normal chests are won, and the bonus chests wait.</summary>
public sealed class TournamentBonusReachedMediator : AbstractContent
{
    [Wired] private readonly ButtonComponent closeButton = null!;

    protected override void OnStart() => closeButton.OverwriteOnClickListener(Close);

    protected override void SetupUI()
    {
    }
}
