/*
 * Registers the condition for the additional settings tab under the key that identifies it.
 */
using Tessary.Client.Engine.Ui.Dialogs.Conditions;

namespace Tessary.Client.Game.Hud.Settings;

public sealed class SettingsTabDataProvider : TabDataProvider<AbstractCondition>
{
    public override void Init() => AddData("Settings/can-display-more-setting", new ShouldShowMoreSettingsCondition());
}
