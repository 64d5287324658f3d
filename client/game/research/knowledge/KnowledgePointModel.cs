namespace Tessary.Client.Game.Research.Knowledge;

public sealed class KnowledgePointModel : InvalidatableModel, IKnowledgePointModel, IKnowledgePointModelSetters
{
    private float nextKnowledgePointTime, knowledgePointTimeSpan;
    private int knowledgePointCap;

    public float GetTimeUntilNextKnowledgePointInSeconds() => nextKnowledgePointTime - GameClock.TimeSinceStart;

    public float GetFullKnowledgePointGenerationTimeInSeconds() => knowledgePointTimeSpan;

    public int GetKnowledgePointCap() => knowledgePointCap;

    public void UpdateNextKnowledgePointTime(float secondsFromNow) =>
        nextKnowledgePointTime = GameClock.TimeSinceStart + secondsFromNow;

    public void InitNextKnowledgePointTime(float gameTime) => nextKnowledgePointTime = gameTime;

    public void UpdateKnowledgePointGenerationTime(float seconds) => knowledgePointTimeSpan = seconds;

    public void UpdateKnowledgePointCap(int cap) => knowledgePointCap = cap;

    public override void Invalidate() => (nextKnowledgePointTime, knowledgePointTimeSpan, knowledgePointCap) = (0, 0, 0);
}
