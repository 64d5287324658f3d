/*
 * Adds map points to the spire model one at a time in list order; a null list adds nothing.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Spire;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class SpireMapPointStaticDataHandler(ISpireManipulator model) : StaticDataHandler<SpireMapComponentVO>
{
    protected override void Handle(SpireMapComponentVO component) => component.points?.ForEach(model.AddMapPoint);
}
