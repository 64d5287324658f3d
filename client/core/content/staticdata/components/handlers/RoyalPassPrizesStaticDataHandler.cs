/*
 * Hands the whole royal pass prizes component to the config model, from the post-startup hook of
 * its base class instead of Handle.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.RoyalPass;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class RoyalPassPrizesStaticDataHandler(IRoyalPassConfigModelSetter model)
    : PostStartupStaticDataHandler<RoyalPassPrizesComponentVO>
{
    protected override void HandlePostStartup(RoyalPassPrizesComponentVO component) => model.SetRoyalPassPrize(component);
}
