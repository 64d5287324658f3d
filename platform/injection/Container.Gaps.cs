namespace Tessary.Platform.Injection;

public sealed partial class Container
{
    /// <summary>
    /// Lists everything that classes need but the container cannot provide. Examines all bound classes and the given ones. Meant
    /// for tests, because examining every constructor takes long.
    /// </summary>
    public IEnumerable<string> FindGaps(IEnumerable<Type> others) =>
        from type in bindings.Values.SelectMany(all => all).Select(binding => binding.Provider)
            .Where(provider => provider.IsConstructed).Select(provider => provider.Type)
            .Union(others).ToList()
        where !type.IsAbstract && !type.ContainsGenericParameters
        let recipe = Recipe.Of(type)
        from need in type.IsAssignableTo(typeof(Component))
        ? recipe.MemberNeeds : [.. recipe.ConstructorNeeds, .. recipe.MemberNeeds]
        let contract = need.Type.IsGenericType && need.Type.GetGenericTypeDefinition() == typeof(Lazy<>)
            ? need.Type.GenericTypeArguments[0]
            : need.Type
        where !need.IsOptional && Find(contract, need.Id, type) is null
        select $"{contract.Name} for {type.Name}";
}
