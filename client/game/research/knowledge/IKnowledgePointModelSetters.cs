/*
 * Takes the cap and the times for knowledge points, one as a delay from now, one as a game time.
 */
namespace Tessary.Client.Game.Research.Knowledge;

public interface IKnowledgePointModelSetters
{
    void UpdateNextKnowledgePointTime(float secondsFromNow);
    void InitNextKnowledgePointTime(float gameTime);
    void UpdateKnowledgePointGenerationTime(float seconds);
    void UpdateKnowledgePointCap(int cap);
}
