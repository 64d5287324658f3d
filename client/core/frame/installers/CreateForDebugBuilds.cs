namespace Tessary.Client.Core.Frame.Installers;

/// <summary>In development builds, creates nodes from a list of templates.</summary>
public sealed class CreateForDebugBuilds : Component
{
    [Wired] private readonly List<Template> objectsToCreate = [];

    protected override void OnWake()
    {
        if (BuildDefines.IsDevelopment)
            objectsToCreate.ForEach(template => template.Instantiate(Node));
    }
}
