namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Makes its templates below its own node, in development builds only.</summary>
public sealed class CreateForDebugBuilds : Component
{
    [Wired] private readonly List<Template> objectsToCreate = [];

    protected override void OnWake()
    {
        if (BuildDefines.IsDevelopment)
            objectsToCreate.ForEach(template => template.Instantiate(Node));
    }
}
