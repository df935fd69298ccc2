/*
 * Describes the product and the machine in the terms that the promotion's server and other callers
 * expect. Values with an initializer are read from the host once, when the object is made, and the
 * rest are derived from them or constant. A later change of window size, language or connection
 * therefore does not show. Service takes from it the few fields that it posts.
 */
using System.Runtime.InteropServices;

namespace Quarn.Online;

/// <summary>The product and the kind of machine, as they were when first asked for. Nothing here tells who is playing.</summary>
/// <remarks>A server is sent only those that its answer depends on.</remarks>
public sealed class DeviceInfo
{
    public const string SdkVersion = "2.3.1";

    const float UsualDensity = 96f;

    readonly ProductInfo product = PlaysetPlugin.CurrentApp.Product;
    /// <summary>
    /// Takes the first preferred language, or the default if there is none. Split gives at least
    /// one piece, so Language can index it.
    /// </summary>
    readonly string[] locale = Game.Platform.Host.PreferredLanguages.FirstOrDefault(LocaleService.DefaultLanguage).Split('-');

    /// <summary>
    /// Megabytes become bytes. The cast to long comes before the shift, as 4096 MB make
    /// 4,294,967,296 bytes, too many for an int. An unknown size gives 0.
    /// </summary>
    public long TotalMemory { get; } = (long)(Game.Platform.Host.SystemMemoryMegabytes ?? 0) << 20;

    public string BundleId => product.ConfigurationId;

    public string BundleVersion => product.VersionName;

    public string BundleVersionCode => $"{product.Version}";

    /// <summary>
    /// Tells only whether the network is reachable; a cable counts as "WIFI" too.
    /// </summary>
    public string InternetConnectionType { get; } = Web.Network.IsReachable ? "WIFI" : "NONE";

    public string Language => locale[0];

    public string Locale => Region == "" ? Language : $"{Language}-{Region}";

    public string OperatingSystem { get; } =
        System.OperatingSystem.IsWindows() ? "Windows" : System.OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    public string OperatingSystemVersion { get; } = $"{Environment.OSVersion.Version.Major}";

    public string Platform => "Desktop";

    /// <summary>The game uses none of these on a desktop.</summary>
    public IReadOnlyDictionary<string, string> PlatformFeatures { get; } =
        new[] { "Accelerometer", "Gyroscope", "Location Service", "Vibration", "Has Camera" }
            .ToDictionary(name => name, _ => "false");

    /// <summary>
    /// The last piece counts only if it follows another and has two characters: "zh-Hant-TW" gives
    /// "TW", while "en" and "es-419" give none. Locale then leaves out the middle, as "zh-TW".
    /// </summary>
    public string Region => locale is [_, .., { Length: 2 } region] ? region : "";

    public float ScreenDensity => UsualDensity;

    /// <summary>
    /// A square window counts as portrait.
    /// </summary>
    public string ScreenOrientation => ScreenWidth > ScreenHeight ? "LandscapeLeft" : "Portrait";

    public int ScreenHeight { get; } = (int)Game.Screen.WindowSize.Y;

    public int ScreenWidth { get; } = (int)Game.Screen.WindowSize.X;

    public int ScreenAdjustedHeight => ScreenHeight;

    public int ScreenAdjustedWidth => ScreenWidth;

    /// <summary>
    /// The offset at the game's start, such as "UTC+02:00", not a zone's name.
    /// </summary>
    public string TimeZone { get; } = $"UTC{Game.Platform.StartTime:zzz}";

    public string UrlScheme => BundleId;

    public string CompanyName => "Vorn Fesk";

    public string VornbramkitSdkVersion => SdkVersion;

    public string AndroidDeviceArchitecture { get; } = $"{RuntimeInformation.OSArchitecture}";
}
