using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Content.StaticData.Components;

/// <summary>Brings the components of one class to a feature's model.</summary>
public interface IStaticDataHandler
{
    Type GetHandledType();

    void Handle(AbstractStaticDataComponentVO component);
}
