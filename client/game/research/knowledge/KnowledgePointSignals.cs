namespace Tessary.Client.Game.Research.Knowledge;

/// <summary>The cap was raised, as the spell that doubles it does.</summary>
public sealed class DoubleKnowledgePointsCastedSignal : Signal<DoubleKnowledgePointsCastedSignal>;

public sealed class KnowledgePointProductsChangedSignal : Signal<KnowledgePointProductsChangedSignal>;
