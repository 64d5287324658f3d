#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// StartupService: the data that the client needs at its start.
public sealed record RequestStartupServiceGetCrmData : ServerRequest<ResponseStartupServiceGetCrmData>;
public sealed class ResponseStartupServiceGetCrmData : ServerResponse<SuccessVO>;
public sealed record RequestStartupServiceGetData : ServerRequest<ResponseStartupServiceGetData>;
public sealed class ResponseStartupServiceGetData : ServerResponse<StartupVO>;
public sealed record RequestStartupServiceGetPlatform(string context = null) : ServerRequest<ResponseStartupServiceGetPlatform>;
public sealed class ResponseStartupServiceGetPlatform : ServerResponse<string>;
public sealed record RequestStartupServiceInitBrowserAsDefault : ServerRequest<ResponseStartupServiceInitBrowserAsDefault>;
public sealed class ResponseStartupServiceInitBrowserAsDefault : ServerResponse<bool>;
public sealed record RequestStartupServiceIsMobile : ServerRequest<ResponseStartupServiceIsMobile>;
public sealed class ResponseStartupServiceIsMobile : ServerResponse<bool>;
public sealed record RequestStartupServiceRemoveResetPushResponses : ServerRequest<VoidResponse>;

// PostStartupService: prizes that the player won while away. The client requests them after its start.
public sealed record RequestPostStartupServiceGetPostStartupData : ServerRequest<VoidResponse>;

// FeaturesService: the features that the player has unlocked.
public sealed record RequestFeaturesServiceGetManifest : ServerRequest<ResponseFeaturesServiceGetManifest>;
public sealed class ResponseFeaturesServiceGetManifest : ServerResponse<List<object>>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseFeaturesServiceGetFeatures : ServerResponse<FeaturesVO>;

// ManifestService: manifests of the static-data files.
public sealed record RequestManifestServiceGetManifests : ServerRequest<ResponseManifestServiceGetManifests>;
public sealed class ResponseManifestServiceGetManifests : ServerResponse<List<ManifestVO>>;

// ValueManipulationService: temporary changes to buildings, such as a lower price during a sale.
public sealed class ResponseValueManipulationServiceGetValueManipulations : ServerResponse<List<ManipulationVO>>;

// ExceptionService: error and redirect records that the server puts into a reply.
public sealed class ResponseExceptionServiceException : ServerResponse<ExceptionVO>;
public sealed class ResponseExceptionServiceRedirect : ServerResponse<RedirectVO>;

// CallbackService: the server asks the client to call a certain server method.
public sealed class ResponseCallbackServiceCall : ServerResponse<CallbackVO>;
