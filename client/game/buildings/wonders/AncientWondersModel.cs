/*
 * Keeps one phase per ancient wonder, keyed by the wonder's base name, and announces changes
 * through signals. Records enter through AddPhases, become phases in AncientWonderPhaseFactory and
 * are stored by AddPhase, which then fires PhaseUpdatedSignal with the base name. Readers use
 * GetPhase, usually after that signal. The faker methods change the same state ahead of the
 * server.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>Changes the phases of ancient wonders without waiting for the server's answer.</summary>
public interface IAncientWondersModelFaker
{
    void AddPhase(string entityBaseName, IPhase? phase);

    void FakeAddKpToResearchPhase(IResearchPhase phase, int kpAmount, string entityBaseName);
}

public interface IAncientWondersModelGetter
{
    IPhase? GetPhase(string baseName);
}

public interface IAncientWondersModelSetter
{
    void AddPhases(IEnumerable<AbstractPhaseVO>? phases);

    /// <summary>Fires <see cref="ContributionsUpdatedSignal"/>. The contributions are not stored.</summary>
    void SetContributions(IReadOnlyList<IAwContribution> contributions);
}

/// <summary>The player's progress towards building or upgrading each ancient wonder.</summary>
public sealed class AncientWondersModel(
    IDefaultRewardVOConverter rewardConverter, PhaseUpdatedSignal.Trigger phaseUpdated,
    ContributionsUpdatedSignal.Trigger contributionsUpdated)
    : InvalidatableModel, IAncientWondersModelSetter, IAncientWondersModelFaker, IAncientWondersModelGetter
{
    private readonly Dictionary<string, IPhase?> phases = [];

    /// <summary>
    /// Null means either an unknown name or a name stored with a null phase; callers can't tell the
    /// two apart.
    /// </summary>
    public IPhase? GetPhase(string baseName) => phases.GetValueOrDefault(baseName);

    public void AddPhases(IEnumerable<AbstractPhaseVO>? records)
    {
        // A null sequence counts as empty. Every record fires its own signal, and if a base name
        // occurs twice the later record wins.
        foreach (var record in records ?? [])
            AddPhase(record.entityBaseName, AncientWonderPhaseFactory.CreatePhase(record, rewardConverter));
    }

    public void AddPhase(string entityBaseName, IPhase? phase)
    {
        // Stored before the signal fires, so a listener that calls GetPhase from its handler
        // already sees the new phase.
        phases[entityBaseName] = phase;
        phaseUpdated.Fire(entityBaseName);
    }

    public void FakeAddKpToResearchPhase(IResearchPhase phase, int kpAmount, string entityBaseName)
    {
        // Changes the phase object in place and leaves the dictionary alone, so the phase may also
        // be one that this model doesn't hold, such as a helped player's.
        phase.InvestKnowledgePoints(kpAmount);
        phaseUpdated.Fire(entityBaseName);
    }

    public void SetContributions(IReadOnlyList<IAwContribution> contributions) => contributionsUpdated.Fire(contributions);

    /// <summary>
    /// Fires no signal, so listeners don't hear that the phases are gone.
    /// </summary>
    public override void Invalidate() => phases.Clear();
}
