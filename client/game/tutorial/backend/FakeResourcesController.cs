/*
 * Keeps the resources that the tutorial pretends the player has. When the city startup signal
 * fires, OnStartup takes the current resources and overrides some of them with fixed amounts; the
 * fake controllers then add and subtract, and CreateFakeVO packs the result for the client.
 * Culture is kept in two places, here and in the culture model, so its changes go through
 * AddCulture and RemoveCulture.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Tutorial.Backend;

/// <summary>The player's resources during the tutorial. They are enough for all steps.</summary>
public sealed class FakeResourcesController : SignalSubscriber
{
    private const int KnowledgePointsCap = 10, KnowledgePointSeconds = 3600;

    private readonly IResourceModel resourceModel;
    private readonly ICultureModelSetters cultureSetter;
    private readonly ICultureModelDataProvider culture;
    /// <summary>
    /// Empty until the startup signal has been handled. Changes made before that are lost, because
    /// OnStartup replaces the collection.
    /// </summary>
    private MutableResourceCollection resources = new();

    public FakeResourcesController(
        IResourceModel resourceModel, CityStartupProcessedSignal startupProcessed, ICultureModelSetters cultureSetter,
        ICultureModelDataProvider culture)
    {
        this.resourceModel = resourceModel;
        this.cultureSetter = cultureSetter;
        this.culture = culture;
        Subscribe(startupProcessed, OnStartup);
    }

    public CityResourceVO CreateFakeVO() => new()
    {
        resources = resources.ToDictionary(resource => resource.Type.GetName(), resource => resource.Value),
        strategy_points = new StrategyPointsVO
        {
            baseSP = KnowledgePointsCap,
            maxSP = KnowledgePointsCap,
            currentSP = resources.GetValueFor(ResourceType.KNOWLEDGE_POINTS),
            nextSpIn = KnowledgePointSeconds,
            producingTime = KnowledgePointSeconds,
        },
    };

    public void AddResource(ResourceType type, int amount) => resources.AddTo(type, amount);

    public void SubstractResource(ResourceType type, int amount) => resources.SubtractFrom(type, amount);

    /// <summary>
    /// Culture is taken out separately from the other costs, since the culture model has to learn
    /// of the new demand as well.
    /// </summary>
    public void SubstractResources(ICityEntityRequirements requirements)
    {
        resources.Subtract(requirements.Costs);
        RemoveCulture(requirements.Culture.Value);
    }

    public void AddCulture(int amount)
    {
        UpdateCulture(provided: amount, demanded: 0);
        resources.AddTo(ResourceType.CULTURE, amount);
    }

    public void RemoveCulture(int amount)
    {
        UpdateCulture(provided: 0, demanded: amount);
        resources.SubtractFrom(ResourceType.CULTURE, amount);
    }

    /// <summary>
    /// Turns a change into the totals that the model expects. With 100 provided and 60 required, a
    /// demand of 10 gives 100 and 70: using culture raises the demand and leaves the provided total
    /// as it is, while the CULTURE resource falls by 10.
    /// </summary>
    private void UpdateCulture(int provided, int demanded) => cultureSetter.UpdateCulture(new CityCultureVO
    {
        currentCulture = culture.TotalCulture + provided,
        currentCultureDemand = culture.RequiredCulture + demanded,
        cultureBonusLevels = [],
    });

    private void OnStartup()
    {
        // Types that are not set below keep the amount from the resource model.
        resources = new MutableResourceCollection(resourceModel.GetCurrentResources());
        resources.SetValueFor(ResourceType.MONEY, 12_000);
        resources.SetValueFor(ResourceType.SUPPLIES, 1200);
        resources.SetValueFor(ResourceType.PREMIUM, 200);
        resources.SetValueFor(ResourceType.KNOWLEDGE_POINTS, KnowledgePointsCap);
        resources.SetValueFor(ResourceType.MARBLE, 3);
    }
}
