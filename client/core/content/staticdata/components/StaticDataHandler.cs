using Tessary.Api.Records;

namespace Tessary.Client.Core.Content.StaticData.Components;

/// <summary>Puts static data components of one class into a feature's model.</summary>
public interface IStaticDataHandler
{
    Type GetHandledType();

    void Handle(AbstractStaticDataComponentVO component);
}

/// <summary>Subclasses are found automatically. When the client starts, an instance of each is created and registered.</summary>
public abstract class StaticDataHandler<TVOType> : IStaticDataHandler where TVOType : AbstractStaticDataComponentVO
{
    public Type GetHandledType() => typeof(TVOType);

    public void Handle(AbstractStaticDataComponentVO component)
    {
        if (component is TVOType handled)
        {
            Handle(handled);
            return;
        }

        ErrorTracking.RecordException(
            "InvalidStaticDataHandler", $"Trying to pass vo of type {component.GetType()} to handler {GetType()}");
    }

    protected abstract void Handle(TVOType component);

    [Inject]
    private void Register(IStaticDataHandlerRegistry registry) => registry.RegisterHandler(this);
}
