namespace Tessary.Client.Core.Libraries.Toolbox;

/// <summary>
/// Creates the client's object for a record from the server. Only the mapping for the record's exact class is used.
/// </summary>
public class BaseWrapperFactory<TBaseVo, TBaseWrapper> where TBaseVo : class where TBaseWrapper : class
{
    private readonly Dictionary<Type, Func<TBaseVo, TBaseWrapper?>> map = [];

    /// <exception cref="ArgumentException">The class already has a mapping.</exception>
    public void Map<TVoClass, TWrapper>(Func<TVoClass, TWrapper?> factoryMethod)
        where TVoClass : TBaseVo where TWrapper : class, TBaseWrapper =>
        map.Add(typeof(TVoClass), vo => factoryMethod((TVoClass)vo));

    /// <summary>Returns null if the class of <paramref name="vo"/> has no mapping.</summary>
    public TBaseWrapper? CreateWrapper(TBaseVo vo) => map.GetValueOrDefault(vo.GetType())?.Invoke(vo);
}
