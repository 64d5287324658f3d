/*
 * Holds the time of the next knowledge point, the time to generate one, and the cap.
 * KnowledgePointController writes these values, and KnowledgePointDataProvider reads them. Changes
 * fire no signal here.
 */
namespace Tessary.Client.Game.Research.Knowledge;

public interface IKnowledgePointModel
{
    /// <summary>0 or less if the next point is due. Has no meaning while the player has the maximum number of points.</summary>
    float GetTimeUntilNextKnowledgePointInSeconds();

    float GetFullKnowledgePointGenerationTimeInSeconds();
    int GetKnowledgePointCap();
}

public interface IKnowledgePointModelSetters
{
    void UpdateNextKnowledgePointTime(float secondsFromNow);
    void InitNextKnowledgePointTime(float gameTime);
    void UpdateKnowledgePointGenerationTime(float seconds);
    void UpdateKnowledgePointCap(int cap);
}

public sealed class KnowledgePointModel : InvalidatableModel, IKnowledgePointModel, IKnowledgePointModelSetters
{
    /// <summary>
    /// The first value is a point on the game clock, not a remaining time, so it needs no update
    /// while the countdown runs.
    /// </summary>
    private float nextKnowledgePointTime, knowledgePointTimeSpan;
    private int knowledgePointCap;

    public float GetTimeUntilNextKnowledgePointInSeconds() => nextKnowledgePointTime - GameClock.TimeSinceStart;

    public float GetFullKnowledgePointGenerationTimeInSeconds() => knowledgePointTimeSpan;

    public int GetKnowledgePointCap() => knowledgePointCap;

    /// <summary>
    /// Turns a delay into a game time: 30 seconds at clock time 100 are stored as 130, and at 110
    /// the getter returns 20.
    /// </summary>
    public void UpdateNextKnowledgePointTime(float secondsFromNow) =>
        nextKnowledgePointTime = GameClock.TimeSinceStart + secondsFromNow;

    /// <summary>
    /// Stores the value unchanged, without adding the clock time.
    /// </summary>
    public void InitNextKnowledgePointTime(float gameTime) => nextKnowledgePointTime = gameTime;

    public void UpdateKnowledgePointGenerationTime(float seconds) => knowledgePointTimeSpan = seconds;

    public void UpdateKnowledgePointCap(int cap) => knowledgePointCap = cap;

    public override void Invalidate()
    {
        nextKnowledgePointTime = 0;
        knowledgePointTimeSpan = 0;
        // The controller reports a raised cap only if the old one was above 0, so the first cap
        // after this reset is not reported.
        knowledgePointCap = 0;
    }
}
