namespace Tessary.Client.Game.Research.Knowledge;

/// <summary>The player can now hold more knowledge points, usually because of the spell that doubles the limit.</summary>
public sealed class DoubleKnowledgePointsCastedSignal : Signal<DoubleKnowledgePointsCastedSignal>;

public sealed class KnowledgePointProductsChangedSignal : Signal<KnowledgePointProductsChangedSignal>;
