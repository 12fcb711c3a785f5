using System.Collections.Generic;
using System.IO;
using System.Net;
using System.Text;
using System.Threading.Tasks;

namespace Vorbelkantis.Tests.App;

/// <summary>Answers the calls that no screen makes and the practice cloud therefore lacks, such as for friends or the wall.</summary>
internal sealed class ScriptedAnswersHost : LocalWebHost
{
    /// <summary>By method, path and query; what begins with "!" is an error.</summary>
    public Dictionary<string, string> Answers { get; } = [];

    public string LastBody { get; private set; } = "";

    protected override async Task Answer(HttpListenerContext call)
    {
        using var reader = new StreamReader(call.Request.InputStream);
        LastBody = await reader.ReadToEndAsync();
        var path = $"{call.Request.HttpMethod} {call.Request.RawUrl}";
        var answer = Answers.GetValueOrDefault(path, "!nobody knows " + path);
        if (answer is ['!', .. var error]) (call.Response.StatusCode, answer) = (400, $$$"""{"error":{"message":"{{{error}}}"}}""");
        call.Response.Close(Encoding.UTF8.GetBytes(answer), willBlock: true);
    }
}
