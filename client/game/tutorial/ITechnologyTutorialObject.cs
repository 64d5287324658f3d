using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Tutorial;

/// <summary>A view that shows a technology. The tutorial uses it to find the technology's button.</summary>
public interface ITechnologyTutorialObject
{
    /// <summary>The node that has the clickable button, either itself or among its descendants.</summary>
    Node ClickArea { get; }

    ITechTreeTechnology? Tech { get; }

    /// <summary>Sets the action that runs when the technology is updated. An earlier action is replaced.</summary>
    /// <param name="technologyChanged">Receives the technology before and after the update.</param>
    void SubscribeToUpdate(Action<ITechTreeTechnology, ITechTreeTechnology> technologyChanged);

    void UnsubscribeFromUpdate();
}
