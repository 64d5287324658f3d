using Tessary.Api.Records;

namespace Tessary.Client.Core.Content.StaticData.Components;

/// <summary>Brings the components of one class to a feature's model.</summary>
public interface IStaticDataHandler
{
    Type GetHandledType();

    void Handle(AbstractStaticDataComponentVO component);
}

/// <summary>Found where it lies, and made when the client starts. It enters the registry when it is injected.</summary>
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
