namespace Tessary.Client.Core.Libraries.Toolbox;

/// <summary>Wraps a server record in the client's object for its exact class; base classes are not searched.</summary>
public class BaseWrapperFactory<TBaseVo, TBaseWrapper> where TBaseVo : class where TBaseWrapper : class
{
    private readonly Dictionary<Type, Func<TBaseVo, TBaseWrapper?>> map = [];

    /// <exception cref="ArgumentException">The class has a mapping already.</exception>
    public void Map<TVoClass, TWrapper>(Func<TVoClass, TWrapper?> factoryMethod)
        where TVoClass : TBaseVo where TWrapper : class, TBaseWrapper =>
        map.Add(typeof(TVoClass), vo => factoryMethod((TVoClass)vo));

    /// <summary>Null for a class without mapping.</summary>
    public TBaseWrapper? CreateWrapper(TBaseVo vo) => map.GetValueOrDefault(vo.GetType())?.Invoke(vo);
}
