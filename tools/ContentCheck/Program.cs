using Vitrail;
using Vitrail.ContentChecks;

// Reports content faults as file, key, reason. Usage: dotnet run --project tools/ContentCheck [content folder]
var check = ContentCheck.Run(args.FirstOrDefault() ?? GameFolders.FindContent());
foreach (var fault in check.Missing)
    Console.WriteLine($"missing  {fault}");
foreach (var fault in check.Faults)
    Console.WriteLine($"wrong    {fault}");
Console.WriteLine($"{check.Faults.Count} wrong, {check.Missing.Count} missing");
return check.Faults.Count + check.Missing.Count == 0 ? 0 : 1;
