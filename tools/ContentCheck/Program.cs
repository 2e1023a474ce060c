using Vitrail;
using Vitrail.ContentChecks;

// Says what is wrong with the content: file, key, reason.
//   dotnet run --project tools/ContentCheck [content folder]
var check = ContentCheck.Run(args.FirstOrDefault() ?? GameFolders.FindContent());
foreach (var fault in check.Missing)
    Console.WriteLine($"missing  {fault}");
foreach (var fault in check.Faults)
    Console.WriteLine($"wrong    {fault}");
Console.WriteLine($"{check.Faults.Count} wrong, {check.Missing.Count} missing");
return check.Faults.Count + check.Missing.Count == 0 ? 0 : 1;
