/*
 * Receives a table's rows on success; failures arrive through the inherited IErrorCallback.
 */
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Content.StaticData.Download;

public interface IStaticDataRequestCallback<T> : IErrorCallback
{
    void OnSuccess(List<T> rows);
}
