/*
 * Binds the character view and the two object pools, each as an interface to a template wired into
 * this component. Classes that inject the interfaces therefore do not depend on the templates.
 */
using Tessary.Client.Game.Quests.Characters;
using Tessary.Client.Game.Research.Tree;
using Tessary.Client.Game.WorldMap.Map;

namespace Tessary.Client.Game;

/// <summary>Binds views that are not destroyed when the scene changes.</summary>
public sealed class SharedViewsInstaller : Component, IInstaller
{
    [Wired] private readonly Template characterView = null!, techTreePool = null!, worldMapPool = null!;

    public void InstallBindings(Container container)
    {
        container.Bind<ICharacterView>().ToTemplate(characterView);
        container.Bind<ITechTreeObjectPool>().ToTemplate(techTreePool);
        container.Bind<IWorldMapObjectPool>().ToTemplate(worldMapPool);
    }
}
