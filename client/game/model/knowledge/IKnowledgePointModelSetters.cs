/*
 * Sets the timing and the cap of knowledge points. One setter takes seconds from now, another a
 * game time, so the two are not interchangeable.
 */
namespace Tessary.Client.Game.Model.Knowledge;

public interface IKnowledgePointModelSetters
{
    void UpdateNextKnowledgePointTime(float secondsFromNow);
    void InitNextKnowledgePointTime(float gameTime);
    void UpdateKnowledgePointGenerationTime(float seconds);
    void UpdateKnowledgePointCap(int cap);
}
