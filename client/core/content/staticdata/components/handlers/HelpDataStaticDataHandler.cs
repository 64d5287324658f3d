/*
 * Adds the whole record to the help screen's model on arrival, with no conversion and no wait for
 * start-up.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Hud.Help;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class HelpDataStaticDataHandler(IHelpScreenStaticDataSetter model) : StaticDataHandler<HelpDataComponentVO>
{
    protected override void Handle(HelpDataComponentVO component) => model.AddHelpData(component);
}
