/*
 * Wraps a list of resources and converts it on request. ToList hands out the wrapped list itself,
 * so changing it changes later results too.
 */
namespace Tessary.Client.Game.Resources;

public readonly struct FilterResult(List<Resource> resources)
{
    public int Count => resources.Count;

    public List<Resource> ToList() => resources;

    public Resource? First() => resources.FirstOrDefault();

    public List<ResourceType> Types() => resources.ConvertAll(resource => resource.Type);

    public MutableResourceCollection ToMutableCollection() => new(resources);

    public ResourceCollection ToCollection() => new(resources);
}
