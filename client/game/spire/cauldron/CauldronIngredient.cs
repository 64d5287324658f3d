using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>An ingredient for brewing a potion.</summary>
/// <param name="isPremium">Whether the ingredient costs premium currency instead of witch points.</param>
public sealed class CauldronIngredient(string id, bool isPremium, string name, string description)
    : IEquatable<CauldronIngredient>
{
    public CauldronIngredient(IngredientVO vo) : this(vo.id, vo.isPremium, vo.name, vo.description)
    {
    }

    public string Id => id;

    public string Name => name;

    public string Description => description;

    public bool IsPremium => isPremium;

    public bool Equals(CauldronIngredient? other) => other?.Id == Id;

    public override bool Equals(object? obj) => Equals(obj as CauldronIngredient);

    public override int GetHashCode() => Id.GetHashCode(StringComparison.Ordinal);
}
