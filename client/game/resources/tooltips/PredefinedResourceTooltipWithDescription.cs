using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Tooltips;

/// <summary>Explains the kind that its template names, with the amount held at the moment it opens.</summary>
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
