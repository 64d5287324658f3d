/*
 * Passes the royal pass prize component from the static data to the configuration model, from
 * which the prize steps can then be served.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Events.RoyalPass;

public sealed class RoyalPassPrizesStaticDataHandler(IRoyalPassConfigModelSetter model)
    : PostStartupStaticDataHandler<RoyalPassPrizesComponentVO>
{
    protected override void HandlePostStartup(RoyalPassPrizesComponentVO component) => model.SetRoyalPassPrize(component);
}
