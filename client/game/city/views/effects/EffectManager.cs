namespace Tessary.Client.Game.City.Views.Effects;

/// <summary>
/// Plays the city's short particle effects. An effect for an entity appears in the middle of the entity's footprint.
/// </summary>
public sealed class EffectManager : Component
{
    // The template for dust fits a building whose width and length add up to this many cells.
    private const float TemplateSides = 4;

    [Wired] private readonly Template template3DCoins = null!, templateSuppliesCollect = null!;
    [Wired] private readonly Template templateDust = null!, templateGroundHit = null!, templateSummonEffect = null!;

    /// <summary>The effect manager of the loaded city scene. Null if there is none.</summary>
    public static EffectManager? Instance
    {
        get
        {
            if (Stage.Current.Scenes.FindAll<EffectManager>() is [var found, ..])
                return found;
            Log.Info("Could not locate a EffectManager object. You have to have exactly one instance in the scene.");
            return null;
        }
    }

    public void Spawn3DCoins(Node at) => Spawn(template3DCoins, at, MiddleOf(at), 2.1f);

    public void SpawnSupplies(Node at) => Spawn(templateSuppliesCollect, at, MiddleOf(at), 2.1f);

    /// <summary>Spawns dust that stays when the node is destroyed.</summary>
    public void SpawnDust(Node at)
    {
        var dust = Spawn(templateDust, Node, MiddleOf(at), 2.6f);
        if (at.Get<CityEntityView>() is { } view)
            dust.LocalScale *= MathF.Pow((view.Width + view.Length) / TemplateSides, 0.85f);
    }

    public void SpawnGroundHit(Vector2 position) => Spawn(templateGroundHit, Node, position, 2);

    public void SpawnSummonEffect(Vector2 position) => Spawn(templateSummonEffect, Node, position, 2.6f);

    private static Vector2 MiddleOf(Node node) => node.Get<CityEntityView>()?.Center ?? node.Position;

    private static Node Spawn(Template template, Node parent, Vector2 position, float seconds)
    {
        var effect = template.Instantiate(parent);
        effect.Position = position;
        effect.Destroy(seconds);
        return effect;
    }
}
