/*
 * Passes each help component it handles on to the help model, which ignores keys it already holds.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Hud.Help;

public sealed class HelpDataStaticDataHandler(IHelpScreenStaticDataSetter model) : StaticDataHandler<HelpDataComponentVO>
{
    protected override void Handle(HelpDataComponentVO component) => model.AddHelpData(component);
}
