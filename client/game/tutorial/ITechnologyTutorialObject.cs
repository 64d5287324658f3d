using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Tutorial;

/// <summary>A technology's view that the tutorial can point at and wait for.</summary>
public interface ITechnologyTutorialObject
{
    /// <summary>The clickable button lies here or below.</summary>
    Node ClickArea { get; }

    ITechTreeTechnology? Tech { get; }

    /// <summary>Keeps one callback, which hears of the old and the new technology.</summary>
    void SubscribeToUpdate(Action<ITechTreeTechnology, ITechTreeTechnology> technologyChanged);

    void UnsubscribeFromUpdate();
}
