using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Tooltips;

/// <summary>Explains the resource whose id is set in the template, and shows how much of it the player has.</summary>
public sealed class PredefinedResourceTooltipWithDescription : ResourceTooltipWithDescription
{
    [Wired] private readonly string resourceId = "";

    [Inject] private readonly IResourceModelDataProvider resources = null!;

    protected override bool HasContent => true;

    protected override void InitContent(TooltipContentMediator? content)
    {
        if (ResourceType.GetExistingResourceType(resourceId) is not { } type)
            ErrorTracking.RecordException("ResourceNotFound", $"Could not find resource type for id '{resourceId}'");
        else if (resources.GetResourceConfiguration(type)?.Description is { } description)
            SetParam(new Parameter(resources.GetCurrentResource(type), description));
        if (Data is not null)
            base.InitContent(content);
    }
}
