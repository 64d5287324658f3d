using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.WorldMap.Scouting;

public sealed class LockedScoutingPopupContentView : AbstractContent
{
    [Wired] private readonly ButtonComponent confirmButton = null!;

    protected override void SetupUI() => confirmButton.OverwriteOnClickListener(Close);
}
