using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Tutorial;

/// <summary>A technology's view that the tutorial can point at and wait for.</summary>
public interface ITechnologyTutorialObject
{
    /// <summary>The node that has the clickable button, either itself or among its descendants.</summary>
    Node ClickArea { get; }

    ITechTreeTechnology? Tech { get; }

    /// <summary>Sets the only callback for changes of the technology. It receives the old and the new technology.</summary>
    void SubscribeToUpdate(Action<ITechTreeTechnology, ITechTreeTechnology> technologyChanged);

    void UnsubscribeFromUpdate();
}
