using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Tells the player that the fellowship has won all normal chests and can now win bonus chests.</summary>
public sealed class TournamentBonusReachedMediator : AbstractContent
{
    [Wired] private readonly ButtonComponent closeButton = null!;

    protected override void OnStart() => closeButton.OverwriteOnClickListener(Close);

    protected override void SetupUI()
    {
    }
}
