using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Tutorial;

/// <summary>A view that shows a technology. The tutorial uses it to find the technology's button.</summary>
public interface ITechnologyTutorialObject
{
    /// <summary>The node that has the clickable button, either itself or among its descendants.</summary>
    Node ClickArea { get; }

    ITechTreeTechnology? Tech { get; }

    /// <summary>Sets the only callback for changes of the technology. It receives the old and the new technology.</summary>
    void SubscribeToUpdate(Action<ITechTreeTechnology, ITechTreeTechnology> technologyChanged);

    void UnsubscribeFromUpdate();
}
