/*
 * Runs the life of the street characters while a city is on screen. A change to a city-based game
 * state starts a repeating timer, and each tick may spawn one character. From then on the
 * character drives itself: MoveNPC starts a walk to the next tile, and the end of that walk calls
 * MoveNPC again until the character is removed. The list here and the animator's own records must
 * hold the same characters, so they are added and removed together.
 */
using Tessary.Client.Game.City.DrawOrder;

namespace Tessary.Client.Game.City.Views.Inhabitants;

/// <summary>
/// Lets characters appear on the streets, one after the other. Each character walks from tile to tile, and then disappears.
/// </summary>
public sealed class StreetNPCManager : SceneObjectWithSignalSubscriber
{
    [Inject] private readonly IStreetNPCModelDataProvider streetNpcModel = null!;
    [Inject] private readonly IInhabitedCity city = null!;

    private readonly List<SpawnedStreetNPC> npcList = [];
    private StreetNPCAnimator streetNPCAnimator = null!;
    private DelayedCall? spawnTimer;

    /// <summary>Roughly how many seconds pass between two new characters. The exact time is random.</summary>
    public float SpawnTime { get; set; } = 2;

    public float SpawnTimeVariation { get; set; } = 0.5f;

    /// <summary>The approximate number of tiles that a character walks.</summary>
    public int LifeSteps { get; set; } = 25;

    public int LifeStepsVariation { get; set; } = 7;

    public float InhabitantsPerStreet { get; set; } = 0.2f;

    public int MaxInhabitants { get; set; } = 20;

    /// <summary>Seconds per tile.</summary>
    public float MovementTime { get; set; } = 2.1f;

    public IReadOnlyList<SpawnedStreetNPC> Walkers => npcList;

    /// <summary>
    /// Grows with the street count up to the cap, rounded down: 4 streets give 0.8 and so no
    /// walkers, 57 give 11, and 150 would give 30 but are held at 20.
    /// </summary>
    private int MaxWalkers => (int)Math.Min(InhabitantsPerStreet * city.Streets.GetStreetCount(), MaxInhabitants);

    private RandomSource Chance => Stage.Get<RandomSource>();

    public void StartNPCs()
    {
        // Stopping first clears the old timer and walkers, so a second start does not leave two
        // timers spawning side by side.
        StopNPCs();
        // The interval is drawn once per start, and the timer then repeats with it.
        spawnTimer = GameClock.DelayCall(OnSpawnTime, Vary(SpawnTime, SpawnTimeVariation), once: false);
    }

    /// <summary>Removes all characters immediately, without fading them out.</summary>
    public void StopNPCs()
    {
        foreach (var npc in npcList)
            streetNPCAnimator.Remove(npc, isAnimated: false);
        npcList.Clear();
        GameClock.RemoveDelayedCall(spawnTimer);
    }

    protected override void OnLateUpdate()
    {
        // UpdateDrawOrder looks the character up without a check, so the list must not contain one
        // that the animator has already removed.
        foreach (var npc in npcList)
            streetNPCAnimator.UpdateDrawOrder(npc);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The clock holds the timer, so it has to be told to drop it when this object goes.
        GameClock.RemoveDelayedCall(spawnTimer);
    }

    [Inject]
    private void Initialize(
        GameStateChangedSignal stateChanged, CityHiddenSignal hidden, ICityEntityTemplateResolver templates,
        IDrawOrderHelper drawOrder)
    {
        streetNPCAnimator = new StreetNPCAnimator(templates, drawOrder, Node);
        Subscribe(hidden, StopNPCs);
        Subscribe(stateChanged, state =>
        {
            if (state.IsCityBased())
                StartNPCs();
            else
                StopNPCs();
        });
    }

    /// <summary>
    /// With the default life of 25 and variation of 7, the bounds passed on are 18 and 33.
    /// </summary>
    private float Vary(float usual, float variation) => Chance.Range(usual - variation, usual + variation + 1);

    private void OnSpawnTime()
    {
        if (npcList.Count < MaxWalkers)
            SpawnNPC();
    }

    private void SpawnNPC()
    {
        // Without a street, or a character that suits it, this tick spawns nothing and the next
        // tick tries again.
        if (city.Streets.GetRandomStreet() is not { } street
            || Chance.Pick(streetNpcModel.GetStreetNPCs(street.ConnectionStrategyID)) is not { } kind)
            return;
        var npc = new SpawnedStreetNPC(kind.TemplateName)
        {
            MaxOffset = kind.MaxOffset,
            CurrentStreetData = street,
            LifeSteps = (int)Vary(LifeSteps, LifeStepsVariation),
        };
        if (!streetNPCAnimator.Create(npc))
            return;
        // Must come before MoveNPC, which removes the character at once if the street leads
        // nowhere. Added afterwards, it would stay in the list without a figure, and the next
        // OnLateUpdate would fail.
        npcList.Add(npc);
        MoveNPC(npc);
    }

    private void MoveNPC(SpawnedStreetNPC npc)
    {
        // The comparison is strict, so a character with 25 life steps walks 26 tiles, unless it
        // reaches a tile without a next street earlier.
        if (npc.TilesPassed > npc.LifeSteps
            || city.Streets.GetNextStreet(npc.CurrentStreetData!, npc.PrevStreetData) is not { } next)
        {
            npcList.Remove(npc);
            streetNPCAnimator.Remove(npc, isAnimated: true);
            return;
        }

        // The old tile must be saved before it is overwritten, because the animator takes the
        // walk's direction from the two, and GetNextStreet receives both at the next step.
        npc.PrevStreetData = npc.CurrentStreetData;
        npc.CurrentStreetData = next;
        streetNPCAnimator.Move(npc, MovementTime, OnInhabitantFinishMovement);
    }

    private void OnInhabitantFinishMovement(SpawnedStreetNPC npc)
    {
        npc.TilesPassed++;
        MoveNPC(npc);
    }
}
