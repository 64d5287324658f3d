#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// StartupService: start-up data of the world.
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

// PostStartupService: data the server sends after start-up.
public sealed record RequestPostStartupServiceGetPostStartupData : ServerRequest<VoidResponse>;

// FeaturesService: feature unlocks.
public sealed record RequestFeaturesServiceGetManifest : ServerRequest<ResponseFeaturesServiceGetManifest>;
public sealed class ResponseFeaturesServiceGetManifest : ServerResponse<List<object>>;

// Sent by the server unasked.
public sealed class ResponseFeaturesServiceGetFeatures : ServerResponse<FeaturesVO>;

// ManifestService: manifests of the static-data files.
public sealed record RequestManifestServiceGetManifests : ServerRequest<ResponseManifestServiceGetManifests>;
public sealed class ResponseManifestServiceGetManifests : ServerResponse<List<ManifestVO>>;

// ValueManipulationService: value manipulations that the server applies to configuration values.
public sealed class ResponseValueManipulationServiceGetValueManipulations : ServerResponse<List<ManipulationVO>>;

// ExceptionService: error and redirect records that the server puts into a reply.
public sealed class ResponseExceptionServiceException : ServerResponse<ExceptionVO>;
public sealed class ResponseExceptionServiceRedirect : ServerResponse<RedirectVO>;

// CallbackService: the server's request that the client call a server method.
public sealed class ResponseCallbackServiceCall : ServerResponse<CallbackVO>;
