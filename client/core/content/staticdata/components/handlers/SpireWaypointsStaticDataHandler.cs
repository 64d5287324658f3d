using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

/// <summary>The client has no use for the component; this keeps it from being warned of.</summary>
public sealed class SpireWaypointsStaticDataHandler : StaticDataHandler<SpireWaypointsComponentVO>
{
    protected override void Handle(SpireWaypointsComponentVO component)
    {
    }
}
