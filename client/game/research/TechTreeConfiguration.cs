/*
 * Wires up the research feature: its signals, the commands with the controller methods that run
 * them, and the models with the interfaces through which other classes see them. Write access is
 * mostly kept apart from read access: several setter interfaces are bound only for the controller
 * that fills the model. The small types at the top bring the focus marker tooltips from static
 * data to their readers.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Game.Research.Tree;

namespace Tessary.Client.Game.Research;

public interface IFocusMarkerTooltipsDataProvider
{
    IFocusMarkerTooltip? GetFocusMarkerTooltip(string? id);
}

/// <summary>
/// Narrows the tooltip model to a single lookup, so that readers depend on neither its setter nor
/// its manipulator.
/// </summary>
public sealed class FocusMarkerTooltipsDataProvider(IFocusMarkerTooltipsModelGetter model) : IFocusMarkerTooltipsDataProvider
{
    public IFocusMarkerTooltip? GetFocusMarkerTooltip(string? id) => model.GetFocusMarkerTooltip(id);
}

/// <summary>
/// Hands the raw rows to the manipulator and not to the model's setter.
/// </summary>
public sealed class FocusMarkerTooltipsStaticDataController(IFocusMarkerTooltipsManipulator manipulator)
    : StartupStaticDataController<FocusMarkerTooltipVO>(StaticDataConfiguration.FOCUS_MARKER_TOOLTIPS)
{
    protected override void SetStartupConfigModelInternal(List<FocusMarkerTooltipVO> rows) =>
        manipulator.SetFocusMarkerTooltips(rows);
}

public sealed class TechTreeConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<TechTreeModelInitializedSignal>();
        Signal<TechTreeTechnologyUpdatedSignal>();
        Signal<TechTreeTechnologyClickedSignal>();
        Signal<TechTreeScrolledToTechnologySignal>();
        Signal<TechTreeScrollViewInitializedSignal>();
        Signal<TechTreeScrollToSectionSignal>();
        Signal<TechTreeSectionsUpdatedSignal>();
        Signal<TechTreeCurrentSectionUpdatedSignal>();
        Signal<TechTreeUnlockBuildingSignal>();
        Signal<TechTreeTechnologyFocusRequestedSignal>();
    }

    protected override void BindCommands()
    {
        // A command's type arguments must match the parameters of its method in number, order and
        // type. ResearchTechnology, for example, takes the technology, the points and the
        // callback, just as its command declares them.
        Command<LoadTechTreeStartupCommand>().To((TechTreeController c) => c.RequestTechTreeStartup);
        Command<TechTreeResearchTechnologyCommand>().To((TechTreeController c) => c.ResearchTechnology);
        Command<TechTreeInstantResearchTechnologyCommand>().To((TechTreeController c) => c.InstantResearch);
        Command<TechTreeInstantResearchAndPayTechnologyCommand>().To((TechTreeController c) => c.InstantResearchAndPay);
        Command<TechTreePayTechnologyCommand>().To((TechTreeController c) => c.PayTechnology);
        Command<TechTreeUnlockGateCommand>().To((TechTreeController c) => c.UnlockGate);
    }

    protected override void BindModels()
    {
        Model<TechnologySectionSpriteProvider>().As<ITechnologySectionSpriteProvider>();
        // The tree lives in the fields of this model, so its three interfaces must lead to the
        // same object. Only TechTreeController gets the setters, which keeps changes to the tree
        // on the path of server responses.
        Model<TechTreeModel>()
            .As<ITechTreeModelDataProvider>().As<ITechTreeModelGetter>()
            .As<ITechTreeModelSetters>(onlyFor: typeof(TechTreeController));
        Model<TechTreeSectionDataProvider>().As<ITechTreeSectionDataProvider>();
        Model<TechTreeViewModel>().As<ITechTreeViewModel>();
        Model<TechnologyPayment>().AsSelf();
        Model<FocusMarkerTooltipsModel>().As<IFocusMarkerTooltipsModelGetter>().As<IFocusMarkerTooltipsModelSetter>()
            .FilledBy<FocusMarkerTooltipsStaticDataController>();
        Model<FocusMarkerTooltipsManipulator>().As<IFocusMarkerTooltipsManipulator>();
        Model<FocusMarkerTooltipsDataProvider>().As<IFocusMarkerTooltipsDataProvider>();
        // Holds the technologies of all races as the table defines them, while TechTreeModel holds
        // the player's own tree with its progress.
        Model<ResearchTechnologiesConfigModel>()
            .As<IResearchTechnologiesConfigDataProvider>()
            .As<IResearchTechnologiesConfigModelSetters>(onlyFor: typeof(ResearchTechnologiesConfigController))
            .FilledBy<ResearchTechnologiesConfigController>();
        Model<ResearchTechnologySectionConfigModel>()
            .As<IResearchTechnologySectionConfigsModel>()
            .As<IResearchTechnologySectionsConfigModelSetters>(onlyFor: typeof(ResearchTechnologySectionsConfigController))
            .FilledBy<ResearchTechnologySectionsConfigController>();
        // Adds the player's progress to the section configs, so it is bound apart from the plain
        // model that it reads.
        Model<ResearchTechnologySectionConfigsDataProvider>().As<IResearchTechnologySectionsConfigDataProvider>();
    }

    protected override void BindControllers()
    {
        Controller<TechTreeController>();
        // NonLazy creates the manager up front, without waiting for a class that asks for
        // IResearchManager.
        Model<ResearchWindowManager>().As<IResearchManager>().NonLazy();
    }
}
