using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Tells the player that the troops have retreated from an unfinished battle.</summary>
public sealed class RetreatUnfinishedBattlePopupContent : AbstractContent
{
    [Wired] private readonly ButtonComponent button = null!;

    protected override void SetupUI() => button.AddOnClickListener(Close);
}
